import { Injectable } from '@angular/core';

/** Makes the browser objects that tests replace. */
@Injectable({ providedIn: 'root' })
export class DomFactoryService {
  createFileReader(): FileReader {
    return new FileReader();
  }

  createImage(): HTMLImageElement {
    return new Image();
  }
}
