import { Injectable, inject } from '@angular/core';
import { DocumentRefService } from 'app/core/device/document-ref.service';

/** Makes photos small enough to be sent. */
@Injectable({ providedIn: 'root' })
export class ImageUtilsService {
  readonly resizedWith = 800;

  private readonly document = inject(DocumentRefService).document;

  /** The same picture as a JPEG file of that width, under its old name; fails when the file is no picture. */
  async resizeImage(file: File): Promise<File> {
    const image = await createImageBitmap(file);
    const canvas = this.document.createElement('canvas');
    canvas.width = this.resizedWith;
    canvas.height = Math.round((image.height * this.resizedWith) / image.width);
    const context = canvas.getContext('2d')!;
    // JPEG knows no clear ground: a scanned page would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    image.close();
    const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
    if (!jpeg) throw new Error('[ImageUtilsService] ResizeImage error final blob is null');
    return new File([jpeg], file.name, { type: 'image/jpeg' });
  }
}
