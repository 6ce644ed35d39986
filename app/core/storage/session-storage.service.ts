/*
 * Shares the browser's session storage by injection, under one property.
 */
import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class SessionStorageService {
  readonly sessionStorage = window.sessionStorage;
}
