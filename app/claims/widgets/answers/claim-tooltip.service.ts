/*
 * Opens the modal that explains a question, loads the modal's code only when needed and hands it
 * the text as input.
 */
import { Injectable, inject } from '@angular/core';
import { ModalService } from 'app/core/modals/modal.service';

/** Opens what a question has to explain. */
@Injectable({ providedIn: 'root' })
export class ClaimTooltipService {
  private readonly modals = inject(ModalService);

  show(tooltipText: string): void {
    void this.modals.open(() => import('./claim-form-tooltip.modal').then((m) => m.ClaimFormTooltipModal), { tooltipText });
  }
}
