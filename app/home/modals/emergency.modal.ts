import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonModalToken } from '@ionic/angular';
import { TranslateService } from '@ngx-translate/core';
import { EMERGENCY_ROUTE, LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { OutsideService } from 'app/core/platform/outside.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';

const HOME_ASSISTANCE = '01 99 00 30 30';
const MOTOR_ASSISTANCE = '01 99 00 30 40';

/** The numbers to call in an emergency, for whoever has not logged in. */
@Component({
  selector: 'ecl-emergency-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './emergency.modal.scss',
  template: `
    <ecl-modal [dark]="true" [noPadding]="true" (closeButtonClicked)="dialog.dismiss(undefined, 'close')">
      <ul>
        @for (item of items(); track item.icon.iconName) {
          <li>
            <lx-icon-text
              component-alignment="left"
              trackEventClick="emergency.call"
              [trackParams]="{ label: item.icon.iconDescription }"
              [icon]="item.icon"
              [padding]="true"
              [background]="true"
              [iconSizeBig]="true"
              (event)="open(item.target)"
            />
            @if (!$last) {
              <lx-responsive [breakpoints]="['L', 'XL']">
                <lx-divider [hrShow]="true" [background]="false" [fullWidth]="true" />
              </lx-responsive>
            }
          </li>
        }
      </ul>
    </ecl-modal>
  `,
})
export class EmergencyModal {
  private readonly environment = inject(EnvironmentService).environment;
  private readonly translate = inject(TranslateService);
  private readonly outside = inject(OutsideService);
  private readonly isLarge = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });

  protected readonly dialog = inject(IonModalToken);
  protected readonly items = computed(() => [
    this.assistance('a74-house', 'emergency.habitation.type.label', HOME_ASSISTANCE),
    this.assistance('a09-car-insurance', 'emergency.auto.type.label', MOTOR_ASSISTANCE),
    {
      icon: { iconName: 'emergency/c03-tow-truck', iconDescription: this.translate.instant('emergency.breakdown.label') as string },
      target: this.environment.digitalAssistanceUrl,
    },
  ]);

  constructor() {
    inject(TrackingService).sendTrackRouteForRouteId(`/${EMERGENCY_ROUTE}`);
  }

  /** On small windows the number does not show: the label says that a tap calls it. */
  private assistance(iconName: string, typeKey: string, subtitle: string) {
    const label = this.isLarge() ? 'emergency.item.label' : 'emergency.call.item.label';
    const iconDescription = this.translate.instant(label, { type: this.translate.instant(typeKey) as string }) as string;
    return { icon: { iconName: `emergency/${iconName}`, iconDescription, subtitle }, target: `tel:${subtitle.replaceAll(' ', '')}` };
  }

  protected open(target: string): void {
    this.outside.open(target);
  }
}
