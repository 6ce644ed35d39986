/*
 * Gives the phone app's legal text its outside addresses and the name of the data authority, so
 * that the template doesn't repeat what the web text also uses.
 */
import { Component } from '@angular/core';
import { PUBLIC_PAGES } from '../../page-layout/public-pages';
import { DATA_AUTHORITY } from './companies';
import { LegalCompaniesComponent } from './legal-companies.component';

@Component({
  selector: 'ecl-legal-app-content',
  imports: [LegalCompaniesComponent],
  styleUrl: './legal-content.scss',
  templateUrl: './legal-app-content.component.html',
})
export class LegalAppContentComponent {
  protected readonly pages = PUBLIC_PAGES;
  protected readonly dataAuthority = DATA_AUTHORITY;
}
