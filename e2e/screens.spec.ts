/*
 * Registers one test for each entry of SCREENS while the file is loaded, and each test opens its
 * page once per width in WIDTHS. At each width the page has to show its heading, pass expectWhole
 * and match its picture, in that order. Uncaught errors are gathered across the widths and judged
 * last. When pictures.config.ts runs these tests, the pictures are compared with those in
 * dist/pictures. Their names come from the test title and a counter, so a title can't change
 * without losing its earlier pictures.
 */
import { expect, test } from './customer.ts';
import { expectWhole } from './whole.ts';

/** Pages with their URL, their heading and the login for which they show the most. */
const SCREENS: [address: string, heading: string, login?: string][] = [
  ['/connexion', 'Mon espace client', ''],
  ['/mentions-legales', 'Mentions légales', ''],
  ['/compte/activation/identification', 'Identification', ''],
  ['/compte/identifiant-oublie/identification', 'Identification', ''],
  ['/compte/mot-de-passe-oublie/identification', 'Identification', ''],
  ['/compte/activation-automatique/identification', 'Identification', ''],
  ['/compte/identifiant-oublie/erreur/LOST_ID_CLIENT_RENTIER', "Votre rente n'est pas éligible à l'Espace Client.", ''],
  ['/accueil', 'BONJOUR CAMILLE'],
  ['/accueil', 'BONJOUR CAMILLE', 'famille'],
  ['/accueil', 'Mes contrats', 'entreprise'],
  ['/accueil', 'Mes contrats', 'liste-vide'],
  ['/demandes', 'Dernières demandes'],
  ['/contrats', 'Mes contrats'],
  ['/contact', 'Contacts'],
  ['/contact', 'Contacts', 'entreprise'],
  ['/connexion/changement-code', 'Modifier mon mot de passe'],
  ['/contact/demande-rappel', 'Demande de rappel'],
  ['/parametres/modification-adresse', 'Votre nouvelle adresse'],
  ['/parametres/modification-telephone-fixe', 'Modification numéro de téléphone fixe'],
  ['/parametres/modification-preferences-contact', 'Préférences de contact'],
  ['/parametres/modification-nombre-enfants', "Modification nombre d'enfants"],
  ['/parametres/situation-maritale', 'Modification situation maritale'],
  ['/parametres/qualite-occupant', "Modification qualité d'occupant de votre logement"],
  ['/parametres/profession', 'Modification profession'],
  ['/parametres/tranche-revenu', 'Modification revenu net de votre foyer'],
  ['/aide-ec', "Besoin d'aide"],
  ['/parametres', 'Camille Aubertin'],
  ['/parametres', 'Inès Le Goff', 'salarie'],
  ['/sinistres', 'Mes sinistres'],
  ['/sinistres/detail/0026118734', 'Historique de votre sinistre'],
  ['/sinistres/0025087319', 'Votre sinistre'],
  ['/sinistres/detail/protection-juridique/0025087319', 'Contacts'],
  ['/sinistres/declaration', 'Déclarer un sinistre'],
  ['/sinistres/declaration-sinistre/bien/carte-verte', 'Vous souhaitez déclarer un bris de glace'],
  ['/sinistres/declaration-sinistre/bien/reparations', 'Déclaration de sinistre'],
  ['/sinistres/declaration-sinistre/bien/partenaires-bris-de-glace', 'Nos réparateurs de bris de glace'],
  [
    '/sinistres/sortie-declaration?errorType=rs-not-migrated',
    'Nous ne sommes malheureusement pas en capacité de recueillir votre déclaration en ligne',
  ],
  ['/sinistres/declaration-sinistre/bien?famille=AUTO', 'Sélectionnez le bien assuré concerné'],
  ['/sinistres/declaration-sinistre/bien/duree-doc-necessaires?famille=AUTO&evenement=VPAUTO', 'Déclarer un sinistre'],
  ['/faq/besoin-d-aide', "Besoin d'aide"],
  ['/faq/probleme-de-connexion', "Besoin d'aide", ''],
  ['/contrats/0047261102', 'Juridique Étendue'],
  ['/contrats/auto-moto/0041729380/detail', 'Informations contrat'],
  ['/contrats/auto-moto/0048815273/garanties', 'GK518TR - PEUGEOT'],
  ['/contrats/auto-moto/0070%2F09001/garanties', 'BW618HR - CITROEN', 'toutes-familles'],
  ['/contrats/auto-moto/0029305561/detail', 'Mes véhicules assurés'],
  ['/contrats/auto-moto/0041729380/documents', 'Documents et attestations'],
  ['/contrats/auto-moto/0041729380/demande-releve-information', "Demander un relevé d'information"],
  [
    '/contrats/auto-moto/0041729380/demande-releve-information/confirmation',
    'Votre demande a bien été transmise à votre interlocuteur Orvantis.',
  ],
  ['/contrats/auto-moto/0041729380/recherche-garage-agree', 'Rechercher un garage agréé'],
  ['/contrats/sante/0038114207/detail', 'Mes bénéficiaires'],
  ['/contrats/sante/0033%20107267/detail', 'Informations contrat', 'professionnel'],
  ['/contrats/sante/0039820416/remboursements', 'Liste des remboursements', 'professionnel'],
  ['/contrats/sante/6300%2F08125%2F01%2F001/garanties', 'Santé salarié Complémentaire d’entreprise'],
  ['/contrats/sante/6410%2F02946%2F01%2F037/garanties', 'Santé salarié Complémentaire d’entreprise', 'contrats-termines'],
  ['/contrats/sante/AFGS0027741/garanties', 'Santé salarié Complémentaire d’entreprise', 'collaborateur'],
  ['/sante/demande-remboursement/0038114207', 'Pour qui ?'],
  ['/sante/demande-devis/0038114207', 'Pour qui ?'],
  ['/sante/carte-tiers-payant', 'Ma carte de tiers-payant'],
  ['/contrats/sante/0038114207/documents', 'Documents et attestations'],
  ['/contrats/retraite-individuelle/448%2F310%2F2295/detail', 'Estimation de votre rente annuelle *'],
  ['/contrats/retraite-individuelle/448%2F700%2F9004/detail', 'Répartition de mon épargne', 'toutes-familles'],
  ['/contrats/retraite-individuelle/448%2F700%2F9005/detail', 'Mon contrat', 'toutes-familles'],
  ['/contrats/retraite-individuelle/428%2F204%2F7717/detail', 'Mon contrat', 'retraite'],
  ['/contrats/retraite-collective/467%2F08125%2F001/detail', 'Mon adhésion'],
  ['/contrats/retraite-individuelle/448%2F310%2F2295/operations', 'Liste des opérations'],
  [
    '/contrats/retraite-individuelle/448%2F700%2F9004/detail-fonds',
    "Voici la liste des fonds ouverts à la commercialisation sur laquelle vous pouvez choisir d'investir",
    'toutes-familles',
  ],
  ['/contrats/retraite-individuelle/448%2F310%2F2295/documents', 'Documents et attestations'],
  ['/contrats/epargne/9101%2F552%2F0837/detail', 'Répartition de mon épargne'],
  ['/contrats/epargne/121%2F204%2F7716/detail', 'Mon adhésion', 'retraite'],
  ['/contrats/epargne/121%2F204%2F7716/operations', 'Liste des opérations', 'retraite'],
  ['/contrats/epargne/9101%2F552%2F0837/documents', 'Documents et attestations'],
  ['/contrats/epargne/collecte-donnees-reglementaires/accueil', 'Informations réglementaires', 'dossier-a-actualiser'],
  ['/contrats/rente/S0910003/detail', 'Ma rente', 'retraite'],
  ['/contrats/habitation/0041730016/detail', 'Informations contrat'],
  ['/contrats/habitation/0046002981/garanties', '5 CHEMIN DES GENÊTS 07140 LES VANS'],
  ['/contrats/habitation/0070%2009002/detail', 'Informations contrat', 'toutes-familles'],
  ['/contrats/habitation/0041730016/documents', 'Documents et attestations'],
  ['/contrats/biens-professionnels/0458203319/detail', 'Mes sites', 'entreprise'],
  ['/contrats/biens-professionnels/0458203319/garanties', 'Tranquillité juridique', 'entreprise'],
  ['/contrats/biens-professionnels/0058230147/documents', 'Documents et attestations'],
  ['/contrats/assurance-animaux-compagnie/AN%20204517', 'Mon animal'],
  ['/contrats/prevoyance/7410%2F04417%2F02/detail', 'Gérer mon contrat', 'entreprise'],
  ['/contrats/prevoyance/7410%2F05120%2F02/dossiers', 'Liste des dossiers', 'groupe'],
  ['/contrats/prevoyance/7410%2F04417%2F02/reglements', 'Liste des règlements', 'entreprise'],
  ['/contrats/prevoyance/7410%2F04417%2F02/dossier/2026011527', 'Prévoyance entreprise Prévoyance Collective', 'entreprise'],
  ['/contrats/prevoyance/7410%2F04417%2F02/documents', 'Formulaires', 'entreprise'],
  ['/contrats/prevoyance-salarie/7410%2F04417%2F02%2F118/detail', 'Gérer mon contrat', 'salarie'],
  ['/contrats/prevoyance-salarie/7410%2F02946%2F02%2F037/detail', 'Informations contrat'],
  ['/contrats/prevoyance-salarie/7410%2F04417%2F02%2F118/dossiers', 'Liste des dossiers', 'salarie'],
  [
    '/contrats/prevoyance-salarie/7410%2F04417%2F02%2F118/dossier/2026011527',
    'Prévoyance salarié Incapacité, invalidité, décès',
    'salarie',
  ],
  ['/contrats/prevoyance-salarie/7410%2F04417%2F02%2F118/documents', 'Formulaires', 'salarie'],
  ['/contrats/rente/R4280001/detail', 'Ma rente', 'retraite'],
  ['/contrats/rente/R4280001/documents', 'Documents et attestations', 'retraite'],
  ['/demande-en-ligne', 'Liste complète des actes'],
  ['/demande-en-ligne/auto-moto', 'Toutes les demandes Automobile'],
  ['/demande-en-ligne/auto-moto/résiliation', 'Résiliation'],
  ['/demande-en-ligne/sante/changement de coordonnées bancaires', 'Changement de coordonnées bancaires'],
  ['/demande-en-ligne/sante/demander un document', 'Demander un document'],
  ['/resilier-contrat', 'Résilier un contrat'],
  ['/services', 'Négociés auprès de nos partenaires'],
  ['/services', 'Inclus dans mon contrat', 'entreprise'],
  ['/services/pulsaria', 'Vos informations de membre'],
  ['/services/pulsaria', 'Profitez de nos partenaires', 'salarie'],
  ['/services/teleconsultation-individuelle', 'MES SERVICES QUELVIA'],
  ['/services/teleconsultation-entreprise', 'SERVICES QUELVIA', 'entreprise'],
  ['/services/carte-blanche-individuelle', 'MON RÉSEAU DE PARTENAIRES DE SANTÉ DIVID EDARUDO'],
  ['/services/carte-blanche-entreprise', 'LE RÉSEAU DE PARTENAIRES DE SANTÉ DIVID EDARUDO', 'entreprise'],
  ['/services/protection_numerique', 'MON ASSISTANCE ET MES SERVICES DE PREVENTION', 'entreprise'],
  ['/services/jovira', 'MON SERVICE AUTO JOVIRA'],
];

/**
 * The position in this array becomes the number at the end of a picture's name: 390 gives the
 * first picture of a test and 1280 the second. Swapping them, or putting another width in front,
 * would compare pictures of different widths.
 */
const WIDTHS = [390, 1280];

// The default fills in only a missing third value: '/contrats' runs as particulier, while
// '/accueil' with 'famille' keeps its own login. A value that is given, even an empty one, is
// never replaced.
for (const [address, heading, login = 'particulier'] of SCREENS) {
  // test.use applies to everything in its group, so each entry gets a group of its own; otherwise
  // the logins of all entries would be set for the same file. The group has no name, so it adds
  // nothing to the title of the test.
  test.describe(() => {
    test.use({ login });

    // Address and login together must be unique, because Playwright refuses two tests with the
    // same title in a file. '/accueil' appears four times, but with particulier, famille,
    // entreprise and liste-vide. The heading isn't part of the title, so it can't tell two entries
    // apart.
    test(`${address} is complete and accessible (${login || 'a visitor'})`, async ({ page }) => {
      const errors: Error[] = [];
      // Listens before the first goto, so that errors during loading count. pageerror reports
      // exceptions that nothing caught, not messages written to the console.
      page.on('pageerror', (error) => errors.push(error));
      for (const width of WIDTHS) {
        // Set before the page is opened, so that it starts at this width instead of being resized
        // to it. The height doesn't cut the picture, as fullPage takes the whole length.
        await page.setViewportSize({ width, height: 844 });
        // The page is loaded anew for the second width, so what it held in memory at the first one
        // is gone. The browser encodes accents and spaces, as in
        // '/demande-en-ligne/auto-moto/résiliation'.
        await page.goto(address);
        // With exact, the whole heading has to match, in the same case: 'Contacts' doesn't accept
        // 'Mes contacts'. first() is needed because the check fails on a locator that finds
        // several headings. It waits for the heading to appear, so the next steps don't examine a
        // page that is still empty.
        await expect(page.getByRole('heading', { name: heading, exact: true }).first()).toBeVisible();
        await expectWhole(page);
        // A soft check marks the test as failed but lets it go on, so one run can yield the
        // pictures of both widths and the errors as well. The heading check isn't soft: if it
        // fails, the test stops there.
        await expect.soft(page).toHaveScreenshot({ fullPage: true });
      }
      // Compared with an empty list rather than by length, so that a failure shows the errors
      // themselves. It comes after the loop, so that errors at the second width count too.
      expect(errors).toEqual([]);
    });
  });
}
