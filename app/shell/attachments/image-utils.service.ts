import { Injectable, inject } from '@angular/core';
import { DocumentRefService } from 'app/core/device/document-ref.service';

/** Makes big photos smaller before they are sent. */
@Injectable({ providedIn: 'root' })
export class ImageUtilsService {
  readonly resizedWith = 800;

  private readonly document = inject(DocumentRefService).document;

  /**
   * Returns the picture as a JPEG file with the width `resizedWith`, under its old name. Fails if the file isn't a picture. Returns the file
   * itself if the browser falsifies what pages draw.
   */
  async resizeImage(file: File): Promise<File> {
    if (!this.canReadDrawings()) return file;
    const image = await createImageBitmap(file);
    const canvas = this.document.createElement('canvas');
    canvas.width = this.resizedWith;
    canvas.height = Math.round((image.height * this.resizedWith) / image.width);
    const context = canvas.getContext('2d')!;
    // JPEG has no transparency, so a transparent background would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    image.close();
    const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
    if (!jpeg) throw new Error('[ImageUtilsService] ResizeImage error final blob is null');
    return new File([jpeg], file.name, { type: 'image/jpeg' });
  }

  /** Draws a red point and reads it. To protect from fingerprinting, some browsers return random colours, and others change them slightly. */
  private canReadDrawings(): boolean {
    const context = this.document.createElement('canvas').getContext('2d')!;
    context.fillStyle = 'red';
    context.fillRect(0, 0, 1, 1);
    const [red, green, blue] = context.getImageData(0, 0, 1, 1).data;
    return red > 240 && green < 15 && blue < 15;
  }
}
