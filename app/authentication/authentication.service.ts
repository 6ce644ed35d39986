/*
 * Answers every login attempt with `false`, whatever argument it gets.
 */
import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class AuthenticationService {
  async tryLogin(_isBiometric: boolean): Promise<boolean> {
    return false;
  }
}
