import { HttpBackend, HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';

/** An HTTP client without interceptors, for the files that the app itself brings along. */
@Injectable({ providedIn: 'root' })
export class BareHttp extends HttpClient {
  constructor() {
    super(inject(HttpBackend));
  }
}
