import { Injectable } from '@angular/core';

/** Creates browser objects, so that tests can replace them. */
@Injectable({ providedIn: 'root' })
export class DomFactoryService {
  createFileReader(): FileReader {
    return new FileReader();
  }

  createImage(): HTMLImageElement {
    return new Image();
  }
}
