/*
 * Describes how the details of single contracts depart from the recorded ones, so that one
 * recording can serve many customers. The data is nested: name of the recording, then product or
 * contract, then the path of a field, where a number is a position in a list. Small helpers build
 * the entries that several contracts share or that must change in more than one place. Nothing is
 * applied here; the claims routes, for example, hand the pet entries to `recordingAbout` together
 * with the recording's name.
 */
import { OLDER_HOME, RENTED_HOME, SEVERAL_VEHICLES, YOUNG_DOG } from '../customers/variations.ts';
import type { Differences } from '../recorded/differences.ts';
import { guarantee } from './guarantees.ts';
import { olderHome } from './homes.ts';
import { retirement } from './retirement.ts';
import { vehicles } from './vehicles.ts';

/** Turns the recorded flat, where two pupils live, into a house without children. */
const house = (voie: string, rue: string, surface: number) => ({
  'detailContratFuePavra.residence': { voie, rue, surface, nbPieces: 5, qualiteProprietaire: 'mrh.pavra.maresidence.occupant.pro.occ' },
  'detailContratFuePavra.residence.residence.0': { valeur: 'mrh.pavra.maresidence.maison' },
  'detailContratFuePavra.residence.residence.1': {
    libelle: 'mrh.pavra.maresidence.niveau',
    valeur: 'mrh.pavra.maresidence.niveau.3',
  },
  'detailContratFuePavra.extensionsGaranties.garantiesScolaires.0': { souscrite: false, valeur: 'false' },
});

/** Sets whose accidents and liability a business contract covers. */
const keyPerson = (name: string) => ({
  'monActivite.perenniteActivite': { accidentsPersonnesCles: [name] },
  'monActivite.tranquiliteJuridique': { responsabiliteCivileEtProfessionnelle: [name] },
});

/**
 * A car stands in two places, the summary list and the full record, which name the registration
 * differently: `immat` and `immatriculation`. Setting both here keeps them equal. The paths end at
 * position 0, so an entry can spread this and add further fields of the same car, such as its
 * drivers.
 */
const car = (immatriculation: string, marque: string, modele: string) => ({
  'informationGenerale.listVehicule.0': { immat: immatriculation, marque },
  'vehiculeQuatreRoues.0': { immatriculation, marque, modele },
});

/** Replaces the recorded car with other vehicles. */
const withoutCar = (immat: string, marque: string, others: Record<string, unknown>) => ({
  'informationGenerale.listVehicule': [{ immat, marque }],
  vehiculeQuatreRoues: [],
  ...others,
});

/**
 * These objects are used in several entries below: the van belongs to both `auto-moto-pro` and the
 * contract with several vehicles. A change to one of them in `vehicles.ts` therefore shows in
 * each, and code that receives them shouldn't modify them.
 */
const { van, motorcycle, caravan, trailer } = vehicles;

/**
 * Keys are either a product, such as `caravaning`, or a single contract. `withoutCar` spreads its
 * last argument at the end, so `auto-moto-pro` replaces the empty `vehiculeQuatreRoues` with the
 * van, whereas `caravaning` keeps it empty. The contract with several vehicles writes the van to
 * position 1 and so leaves the recorded car at 0. The older home sets `detailContratFuePavra` to
 * null because its details are in `detailContratCasavel`, in another format.
 */
const details: Differences = {
  caravaning: withoutCar(caravan.immatriculation, caravan.marque, { caravanes: [caravan], remorques: [trailer] }),
  'auto-moto-pro': withoutCar(van.immatriculation, van.marque, { vehiculeQuatreRoues: [van] }),
  'habitation-multirisques-immeuble': {
    contrat: { numero: null, familleProduit: 'habitation-multirisques-immeuble', typeContrat: 'IMMEUBLE' },
    'detailContratFuePavra.residence': { typeResidence: 'Immeuble', surface: 640, nbPieces: null },
  },
  [SEVERAL_VEHICLES]: { 'vehiculeQuatreRoues.1': van, vehiculeDeuxRoues: [motorcycle], caravanes: [caravan], remorques: [trailer] },
  [RENTED_HOME]: {
    'detailContratFuePavra.residence': {
      qualiteProprietaire: 'mrh.pavra.maresidence.occupant.loc',
      voie: '4',
      rue: 'place du Marché',
      surface: 28,
      nbPieces: 1,
    },
  },
  [OLDER_HOME]: { detailContratFuePavra: null, detailContratCasavel: olderHome },

  // contract of the customer "collaborateur"
  '0043856120': {
    ...car('FK-207-TR', 'PEUGEOT', '208'),
    'vehiculeQuatreRoues.0.dateAcquisition': '26022022',
    'vehiculeQuatreRoues.0.conducteurs': [
      {
        type: 'auto.vehicule.conducteurPpal',
        nom: 'DELORME',
        prenom: 'Sophie',
        dateNaissance: '08111988',
        permis: [{ categorie: 'B', date: '21062007' }],
      },
    ],
  },
  // contracts of the customer "professionnel"
  '0042517703': house('7', 'chemin du Lavoir', 128),
  '0457118260': {
    monActivite: {
      activitePrincipale: 'Restauration traditionnelle',
      activiteSecondaire1: 'Vente de plats à emporter',
      margeBruteHT: 284000,
      chiffreAffaireGlobalHT: 412000,
      effectifGlobal: 6,
    },
    ...keyPerson('Karim Benamar'),
    'mesLocaux.sites.0': {
      adresseComplete: '24 cours de la Liberté 69003 LYON',
      infoComplementaireSite: null,
      superficie: 140,
    },
  },
  // contract of the customer "entreprise"
  '0458203319': {
    monActivite: {
      activitePrincipale: 'Menuiserie bois et PVC',
      activiteSecondaire1: 'Pose de fermetures',
      activiteSecondaire2: 'Agencement de magasins',
      margeBruteHT: 1180000,
      chiffreAffaireGlobalHT: 2350000,
      effectifGlobal: 21,
    },
    ...keyPerson('Yves Kerbrat'),
    'mesLocaux.sites.0': {
      adresseComplete: '14 rue des Artisans 35000 RENNES',
      infoComplementaireSite: 'Atelier et bureaux',
      superficie: 820,
    },
    'mesLocaux.sites.1': {
      adresseComplete: '2 quai de la Vilaine 35000 RENNES',
      infoComplementaireSite: 'Magasin d’exposition',
      superficie: 160,
      valeurMarchandisesPrecieuses: null,
      local: 'atelio.site.info.local.locataire.total',
      protectionVol: 'atelio.site.info.protectionVol.B',
      fondsDeCommerce: 'atelio.site.info.fondsCommerce.proprietaire',
      stockageProduitsDangereux: false,
      grandeChambreFrigorifique: false,
      stockEmballageQuiCouteCher: false,
      garanties: [
        guarantee('atelio.site.garantie.incendie.evenement.assimile', 60000),
        guarantee('atelio.site.garantie.bdg'),
        guarantee('atelio.site.garantie.degatEaux', false),
      ],
    },
    'mesLocaux.sites.2': {
      adresseComplete: '9 route de Vitré 35220 CHATEAUBOURG',
      infoComplementaireSite: 'Hangar à bois',
      superficie: 1400,
      local: 'atelio.site.info.local.proprietaire',
      protectionVol: 'atelio.site.info.protectionVol.aucun',
      fondsDeCommerce: null,
      stockageProduitsDangereux: true,
      garanties: [guarantee('atelio.site.garantie.incendie.evenement.assimile', 240000)],
    },
  },
  // contract of the customer "retraite"
  '0040118826': house('3', 'impasse des Lauriers', 112),
};

/**
 * Dates of birth are ddmmyyyy without separators: '02092021' is 2 September. The name matters
 * beyond the contract, because the claims routes read `nom` from the adapted details and write it
 * as `victime` into the payments. The young dog's contract is also the one for which those routes
 * return no claims.
 */
const pets: Differences = {
  'assurance-chiens-chats': {
    'dtoContrat.ensembleRisque.option': { libelleFormule: 'Formule Confort' },
    'dtoContrat.ensembleRisque.animal': {
      nom: 'Oslo',
      libelleRace: 'Berger australien',
      dateNaissance: '02092021',
      identifiantReconnaissance: '999000012077318',
      codeSexe: 'Mâle',
      castreOuSterilise: 'Non',
      codeTypeAnimal: 'CHIEN',
      animalDInterieur: null,
    },
  },
  [YOUNG_DOG]: {
    'dtoContrat.ensembleRisque.animal': { nom: 'Pixel', libelleRace: 'Jack Russell', dateNaissance: '14082026', castreOuSterilise: null },
  },
};

/** Differences from the recorded contract details, by the name of the recording. */
export const differences: Record<string, Differences> = {
  'details-contrat': details,
  'pet-details-contrat': pets,
  'rv3100-savings-contract-details': {
    '121/204/7716': {
      disclaimer: 'message_contrat_prev_epargne',
      informationsGenerales: { dateTerme: '01092028', dureeAdhesion: '30 ans' },
    },
  },
  ...retirement,
};
