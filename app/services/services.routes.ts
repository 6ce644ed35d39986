/*
 * Maps the addresses of the services area to pages, each imported by a function given to `later`.
 * The paths come from `AreaConstants`, which `ServicesState` also uses to navigate, so both sides
 * agree on an address. Titles are translation keys.
 */
import type { Route, Routes } from '@angular/router';
import * as AreaConstants from 'app/core/area-constants';
import { later } from 'app/core/platform/later';

/**
 * Both audiences share one component. `data.audience` is what the page reads to choose its texts,
 * so it must accompany the path.
 */
const teleconsultation = (path: string, audience: 'individual' | 'company'): Route => ({
  path,
  data: { audience },
  title: `services.teleconsultation.${audience}.title`,
  loadComponent: later(() => import('./pages/teleconsultation/teleconsultation.page').then((m) => m.TeleconsultationPage)),
});

/**
 * For `individual` the title becomes `services.whiteCard.individual.title`, the same key as on the
 * card in the catalogue.
 */
const healthNetwork = (path: string, audience: 'individual' | 'company'): Route => ({
  path,
  data: { audience },
  title: `services.whiteCard.${audience}.title`,
  loadComponent: later(() => import('./pages/carte-blanche/white-card.page').then((m) => m.WhiteCardPage)),
});

/**
 * `pathMatch: 'full'` limits the list of services to the bare address of the area.
 */
export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'services.title',
    loadComponent: later(() => import('./pages/services/services.page').then((m) => m.ServicesPage)),
  },
  {
    path: AreaConstants.PULSARIA_SERVICE_ROUTE,
    title: 'services.pulsaria.affilite.title',
    loadComponent: later(() => import('./pages/pulsaria/pulsaria-presentation.page').then((m) => m.PulsariaPresentationPage)),
  },
  teleconsultation(AreaConstants.INDIVIDUAL_TELECONSULTATION_ROUTE, 'individual'),
  teleconsultation(AreaConstants.COMPANY_TELECONSULTATION_ROUTE, 'company'),
  healthNetwork(AreaConstants.INDIVIDUAL_WHITE_CARD_ROUTE, 'individual'),
  healthNetwork(AreaConstants.COMPANY_WHITE_CARD_ROUTE, 'company'),
  {
    path: AreaConstants.DIGITAL_PROTECTION_SERVICE_ROUTE,
    title: 'services.cyberPrevention.title',
    loadComponent: later(() => import('./pages/protection_numerique/cyber-prevention.page').then((m) => m.CyberPreventionPage)),
  },
  {
    path: AreaConstants.FOUND_IT_SERVICE_ROUTE,
    title: 'services.found_it.title',
    loadComponent: later(() => import('./pages/jovira/found-it.page').then((m) => m.FoundItPage)),
  },
];
