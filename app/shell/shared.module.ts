import { CommonModule } from '@angular/common';
import { NgModule } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { NgxsModule } from '@ngxs/store';
import { LogsState } from 'app/core/telemetry/logs.state';

/** What the screens of every area use: the common directives and the texts, and the states behind them. */
@NgModule({
  imports: [CommonModule, TranslatePipe, NgxsModule.forFeature([LogsState])],
  exports: [CommonModule, TranslatePipe],
})
export class SharedModule {}
