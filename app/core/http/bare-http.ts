import { HttpBackend, HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';

/** An HTTP client without interceptors, for public files. */
@Injectable({ providedIn: 'root' })
export class BareHttp extends HttpClient {
  constructor() {
    super(inject(HttpBackend));
  }
}
