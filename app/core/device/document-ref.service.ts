/*
 * Offers the browser's global `document` by injection, so that a test can replace it.
 */
import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class DocumentRefService {
  readonly document = document;
}
