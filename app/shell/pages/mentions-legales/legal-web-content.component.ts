/*
 * Gives the web site's legal text the same constants as the app's, and adds a way to reopen the
 * cookie settings.
 */
import { Component, inject } from '@angular/core';
import { TagContainerService } from 'app/core/tracking/tag-container.service';
import { PUBLIC_PAGES } from '../../page-layout/public-pages';
import { DATA_AUTHORITY } from './companies';
import { LegalCompaniesComponent } from './legal-companies.component';

@Component({
  selector: 'ecl-legal-web-content',
  imports: [LegalCompaniesComponent],
  styleUrl: './legal-content.scss',
  templateUrl: './legal-web-content.component.html',
})
export class LegalWebContentComponent {
  private readonly tagContainer = inject(TagContainerService);

  protected readonly pages = PUBLIC_PAGES;
  protected readonly dataAuthority = DATA_AUTHORITY;

  protected showCookieSettings(event: Event): void {
    // Stops the browser's own response to the click, such as following a link, so that the page
    // stays open behind the settings.
    event.preventDefault();
    this.tagContainer.showPrivacyCenter();
  }
}
