// A page with a button that loads a document and opens it, like the pages of the app.
import '@angular/compiler';
import { createApplication } from '@angular/platform-browser';
import { provideTranslateService } from '@ngx-translate/core';
import { provideStore } from '@ngxs/store';
import { FileUtilsService } from 'app/core/files/file-utils.service';

const { injector } = await createApplication({ providers: [provideStore([]), provideTranslateService()] });
const files = injector.get(FileUtilsService);

const button = Object.assign(document.createElement('button'), { textContent: 'Ouvrir' });
button.onclick = async () => {
  const tab = files.openBlankTab();
  const answer = await fetch('/document');
  await files.openForPreviewBlobData(await answer.blob(), 'Relevé 12/2026.png', 'image/png', tab);
};
document.body.append(button);
