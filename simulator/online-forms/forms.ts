/*
 * Defines the questionnaires as plain data and picks one by the title of the chosen form. Sections
 * hold questions whose `when` and computed `choices` run against the posted answers at each
 * evaluation, so follow-up questions come and go as the customer answers. Conditions look a
 * question up by its text, so rewording a question means rewording its conditions too. `scriptOf`
 * gives the form's own section, and `aboutCustomer` and `more` are the pages before and after it.
 */
import { recording } from '../recorded/recorded.ts';
import { BANK_DETAILS } from './catalogue.ts';
import { answerOf, ask, is, need, type Asked, type Script, type Section } from './script.ts';

/**
 * Takes the first recorded link. `banking` reads its `urlFast` while the module loads, so an empty
 * `data` list would make the import fail.
 */
const [paperForm] = (recording('fast/ivo-document-download-links') as { data: { urlFast: string }[] }).data;

/**
 * The pattern counts FR, 2 digits, five groups of 4 and a last group of 3: 2 + 2 + 20 + 3 = 27
 * characters. The space before each group is optional, so a compact IBAN matches as well as a
 * spaced one.
 */
const IBAN = {
  typeControle: 'Egal',
  valeur: '[Ff][Rr][0-9]{2}( ?[0-9A-Za-z]{4}){5} ?[0-9A-Za-z]{3}',
  messageKO: "L'IBAN commence par FR et compte 27 caractères.",
};

/**
 * Both questions get the same condition, so they appear together. Without an argument `when` stays
 * undefined and they are asked unconditionally: `banking` relies on this, while `payment` passes a
 * condition.
 */
const bankDetails = (when?: Asked['when']): Asked[] => [
  need('saisir_une_chaine', 'Nouvel IBAN', {
    when,
    controlesReponse: [IBAN],
    infosBulle: "Il figure sur votre relevé d'identité bancaire.",
  }),
  need('fichier', "Relevé d'identité bancaire", { when, typeFichier: 'Releve d identite bancaire' }),
];

const RHYTHM = 'Nouvelle périodicité';
/**
 * The keys serve both as choices and as the test for asking the day. 'Annuelle' is added to the
 * choices alone, so picking it brings up no day question.
 */
const DAYS: Record<string, string[]> = {
  Mensuelle: ['Le 5', 'Le 10', 'Le 15'],
  Trimestrielle: ['Le 5', 'Le 10'],
  Semestrielle: ['Le 10'],
};

/**
 * The preselected 'Non' is a default in the reply. Conditions read posted answers, so the bank
 * questions wait until 'oui' has been posted.
 */
const payment: Section = {
  title: 'Votre paiement',
  questions: [
    need('choix_unique_liste', RHYTHM, { choices: [...Object.keys(DAYS), 'Annuelle'] }),
    need('choix_unique', 'Jour du prélèvement', {
      // Runs after `when` has passed, so a rhythm from `DAYS` is already chosen: 'Trimestrielle'
      // gives the 5th and the 10th.
      choices: (answers) => DAYS[answers(RHYTHM)[0]] ?? [],
      when: is(RHYTHM, ...Object.keys(DAYS)),
    }),
    need('saisir_une_date', 'À partir du', { infos: 'Le changement prend effet à la prochaine échéance après cette date.' }),
    need('oui_non', 'Changez-vous aussi de compte bancaire ?', { reponsesSelectionnees: [{ libelle: 'Non' }] }),
    ...bankDetails(is('Changez-vous aussi de compte bancaire ?', 'oui')),
  ],
};

const REASON = 'Motif de la résiliation';

/**
 * The follow-up questions are the same for each caller, and the reasons passed in decide which of
 * them can come up. For group contracts 'Vente du bien' isn't offered, so no choice there leads to
 * the sale date or the certificate.
 */
const cancellation = (...choices: string[]): Section => ({
  title: 'Votre résiliation',
  questions: [
    ask('vide', 'Un gestionnaire vérifie que votre demande est recevable.', {
      infosBulle: 'Vos garanties restent acquises jusqu’à la date de résiliation.',
      infos: 'Vous recevez la date de résiliation par écrit.',
    }),
    need('choix_unique_liste', REASON, { choices }),
    need('saisir_une_date', 'Date de la vente', { when: is(REASON, 'Vente du bien') }),
    need('fichier', 'Certificat de cession', { when: is(REASON, 'Vente du bien'), typeFichier: 'Certificat de cession' }),
    need('grand_texte', 'Précisez le motif', {
      when: is(REASON, 'Autre motif'),
      controlesReponse: [
        { typeControle: 'TailleMin', valeur: '9', messageKO: 'Merci de donner plus de détails (10 caractères au moins).' },
      ],
    }),
    need('vrai_faux', 'Le bien reste assuré ailleurs', { when: is(REASON, "Changement d'assureur") }),
  ],
});

const SENDING = 'Comment souhaitez-vous les recevoir ?';

/**
 * The default goes through `answerOf` so that its identifier equals that of the 'Par e-mail'
 * choice, as both are hashed from the label. The last question also depends on 'Prénom' from
 * `aboutCustomer`: answers are looked up across the whole questionnaire, not within one section.
 */
const documents: Section = {
  title: 'Vos documents',
  questions: [
    need('choix_multiple', 'Documents souhaités', {
      choices: ['Attestation', 'Conditions générales', 'Conditions particulières', 'Échéancier', 'Tableau des garanties'],
    }),
    need('choix_unique', SENDING, { choices: ['Par e-mail', 'Par courrier'], reponsesSelectionnees: [answerOf('Par e-mail')] }),
    ask('choix_multiple', 'Pour qui ?', {
      choices: ['Moi', 'Mon conjoint', 'Mes enfants'],
      // Companies have no first name.
      when: (answers) => is(SENDING, 'Par courrier')(answers) && answers('Prénom').length > 0,
    }),
  ],
};

const banking: Section = {
  title: 'Votre compte',
  questions: [...bankDetails(), need('fichier', 'Attestation signée', { typeFichier: 'Attestation', lienFichier: paperForm.urlFast })],
};

/**
 * The inner section becomes a nested rubric. Its answers are still found by `is`, because posted
 * questions are collected at every depth.
 */
const beneficiary: Section = {
  title: 'Votre demande',
  questions: [need('saisir_une_date', "Date d'effet")],
  sections: [
    {
      title: 'Le bénéficiaire',
      questions: [
        need('saisir_une_chaine', 'Nom du bénéficiaire'),
        need('saisir_une_chaine', 'Prénom du bénéficiaire'),
        need('saisir_un_nombre', 'Numéro de sécurité sociale', {
          controlesReponse: [{ typeControle: 'Taille', valeur: '15', messageKO: 'Le numéro compte 15 chiffres, clé comprise.' }],
        }),
        need('oui_non', 'Est-il scolarisé ?'),
        need('fichier', 'Certificat de scolarité', { when: is('Est-il scolarisé ?', 'oui'), typeFichier: 'Certificat de scolarite' }),
      ],
    },
  ],
};

const civilStatus: Section = {
  title: 'Votre demande',
  questions: [
    need('choix_multiple', 'Données à modifier', { choices: ['Nom', 'Prénom', 'Date de naissance', 'Lieu de naissance'] }),
    need('grand_texte', 'Nouvelles données', { infos: 'Indiquez la personne concernée si ce n’est pas vous.' }),
    need('fichier', 'Pièce d’identité ou acte d’état civil', { typeFichier: 'Justificatif' }),
  ],
};

/**
 * Shared by `deposit` and `event`. The identifier is hashed from the form's title and the text, so
 * the same object gives a different question in each form.
 */
const proofs = need('fichier_multiple', 'Vos justificatifs', { typeFichier: 'Justificatif' });

const deposit: Section = { title: 'Votre envoi', questions: [proofs] };

const refund: Section = {
  title: 'Votre demande',
  questions: [
    need('saisir_un_nombre', 'Montant demandé', {
      uniteReponse: '€',
      controlesReponse: [{ typeControle: 'Sup', valeur: '0', messageKO: 'Le montant est supérieur à zéro.' }],
    }),
    need('fichier_multiple', 'Vos justificatifs', { typeFichier: 'Justificatif', infos: 'Factures ou relevés, un fichier pour chacun.' }),
  ],
};

const event: Section = {
  title: 'Votre déclaration',
  questions: [
    need('saisir_une_date', "Date de l'événement"),
    ask('alphanumerique', 'Numéro de sinistre', { attribut: 'numsinistre', infos: "Si vous l'avez déjà déclaré." }),
    proofs,
  ],
};

const extension: Section = {
  title: 'Votre prolongation',
  questions: [need('saisir_une_date', 'Nouvelle date de fin du contrat', { infos: 'Votre contrat garde ses autres conditions.' })],
};

const general: Section = { title: 'Votre demande', questions: [need('grand_texte', 'Précisez votre demande')] };

/** The questions of the forms, by a pattern of the form's title. */
const SCRIPTS: [title: RegExp, script: Script][] = [
  // Group contracts of a company.
  [
    /^Résiliation (hors|à|Infra) /,
    { section: cancellation('Échéance principale', "Cessation d'activité", 'Autre motif'), hasSummary: true },
  ],
  [
    /^Résiliation/,
    { section: cancellation('Vente du bien', 'Échéance principale', "Changement d'assureur", 'Autre motif'), hasSummary: true },
  ],
  [BANK_DETAILS, { section: banking, limit: 10 }],
  [/périodicité|date de prélèvement/, { section: payment }],
  [/état civil/, { section: civilStatus }],
  [/bénéficiaire|Portabilité/, { section: beneficiary }],
  [/Dépôt/, { section: deposit, limit: 10 }],
  [/Remboursement|Prime/, { section: refund, limit: 10 }],
  [/Prorogation/, { section: extension }],
  [/Déclaration|Prolongation/, { section: event }],
  [/attestation|duplicata|copie|document|Echéancier/i, { section: documents }],
];

/**
 * The first matching pattern wins, so narrow patterns must stand before wide ones: 'Résiliation à
 * …' also fits `/^Résiliation/`, which would offer the wrong reasons if it came first. Likewise a
 * title with both 'Dépôt' and 'document' gets the deposit. A title that fits no pattern gets the
 * single free-text question of `general`.
 */
export const scriptOf = (title: string): Script => SCRIPTS.find(([pattern]) => pattern.test(title))?.[1] ?? { section: general };

/** Section of every form. The app fills in the customer's known data. */
export const aboutCustomer: Section = {
  title: 'Informations du contrat',
  questions: [
    need('alphanumerique', 'Numéro de contrat', { attribut: 'numContrat' }),
    ask('non_modifiable', 'Civilité', { attribut: 'civilite' }),
    ask('non_modifiable', 'Nom', { attribut: 'nom' }),
    ask('non_modifiable', 'Prénom', { attribut: 'prenom' }),
    need('email', 'E-mail', { attribut: 'email', infosBulle: 'La réponse arrive à cette adresse.' }),
    ask('alphanumerique', 'Téléphone', { attribut: 'tel' }),
  ],
};

/**
 * Made with `ask`, so it stays optional: `questionOf` sets `obligatoire` to false unless the
 * question says otherwise.
 */
export const more: Section = { title: 'Commentaires', questions: [ask('grand_texte', 'Souhaitez-vous ajouter quelque chose ?')] };
