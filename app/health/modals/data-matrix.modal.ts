/*
 * Paints the text from `dataText` on a canvas as a grid of black squares, and holds the raised
 * brightness until the modal is destroyed. The old brightness is read once, when the component is
 * created; raising it and restoring it both wait for that one promise. The drawing waits for the
 * first render, because the canvas doesn't exist before it.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, OnDestroy, afterNextRender, inject, input, viewChild } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { dataMatrix } from '../rules/data-matrix';

/** `MODULE`: size in pixels of one square of the code. `EDGE`: width in squares of the light edge that scanners need. */
const MODULE = 8;
const EDGE = 2;

/** Shows a card's DataMatrix code large and at full screen brightness, so that a pharmacy's reader can scan it. */
@Component({
  selector: 'ecl-data-matrix-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    canvas {
      display: block;
      width: min(100%, 32rem);
      margin-inline: auto;
      image-rendering: pixelated;
    }

    p {
      margin-block: 0.8rem 2.4rem;
      text-align: center;
      overflow-wrap: anywhere;
    }
  `,
  template: `
    <ecl-modal [title]="'health.thirdPartyCard.title' | translate" (closeButtonClicked)="dismiss()">
      <canvas
        #canvas
        id="data-matrix-canvas"
        role="img"
        [attr.aria-label]="'health.thirdPartyCard.headerAction.showQRCode' | translate"
      ></canvas>
      <p>{{ dataText() }}</p>
      <lx-primary-button eclAction="health.thirdPartyCard.dataMatrix.modalButton" (buttonClicked)="dismiss()" />
    </ecl-modal>
  `,
})
export class DataMatrixModalComponent implements OnDestroy {
  private readonly dialog = inject(IonModalToken);
  private readonly screen = inject(PLATFORM).screen;
  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');

  readonly dataText = input('');

  /** Brightness before the modal opened. The promise is rejected if the device can't change its brightness. */
  private readonly brightness = this.screen.brightness();
  /**
   * Read when the brightness arrives, which may be after the modal has closed. In that case
   * nothing is raised.
   */
  private isOpen = true;

  constructor() {
    this.shine(async () => (this.isOpen ? this.screen.setBrightness(1) : undefined));
    afterNextRender(() => this.draw());
  }

  /**
   * Both callbacks hang on the same promise, so the one from the constructor runs first, even if
   * the modal closes early.
   */
  ngOnDestroy(): void {
    this.isOpen = false;
    this.shine((before) => this.screen.setBrightness(before));
  }

  protected dismiss(): void {
    void this.dialog.dismiss(undefined, 'close');
  }

  /**
   * Swallows a failed reading and a failed `set` alike, as the code can still be shown at normal
   * brightness.
   */
  private shine(set: (before: number) => Promise<void>): void {
    this.brightness.then(set).catch(() => undefined);
  }

  private draw(): void {
    if (!this.dataText()) return;
    try {
      const rows = dataMatrix(this.dataText());
      const canvas = this.canvas().nativeElement;
      // The row count sets both sides, so the code must be square. For example, 20 rows give (20 +
      // 2 * 2) * 8 = 192 pixels.
      canvas.width = canvas.height = (rows.length + 2 * EDGE) * MODULE;
      const context = canvas.getContext('2d')!;
      context.fillStyle = 'white';
      context.fillRect(0, 0, canvas.width, canvas.height);
      context.fillStyle = 'black';
      // The first square of the first row starts at (0 + 2) * 8 = 16 pixels from the left and the
      // top.
      rows.forEach((row, y) =>
        row.forEach((isDark, x) => isDark && context.fillRect((x + EDGE) * MODULE, (y + EDGE) * MODULE, MODULE, MODULE)),
      );
    } catch (error) {
      console.error('[DataMatrixModalComponent] has dataMatrix but can not generate image', error);
    }
  }
}
