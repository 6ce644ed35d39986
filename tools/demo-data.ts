import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { demoRecords } from '../simulator/customers/demo.ts';
import { pageOf } from '../simulator/pages/pdf.ts';

// Writes what the demo data take from elsewhere: the customer's records, and the PDF of every document in their lists. Run it after a change
// of either: node tools/demo-data.ts
const DEMO = new URL('../assets/demo/', import.meta.url);

interface Letter {
  libelleDocument: string;
  numeroContrat: string;
  numeroCourrier: number;
  dateGeneration: string;
  typeDocument: string;
}

const read = (path: string) => JSON.parse(readFileSync(new URL(`${path}.json`, DEMO), 'utf8'));

function write(folder: string, name: string | number, page: Buffer) {
  mkdirSync(new URL(`${folder}/`, DEMO), { recursive: true });
  writeFileSync(new URL(`${folder}/${name}.pdf`, DEMO), page);
}

for (const [path, record] of Object.entries(demoRecords))
  writeFileSync(new URL(`${path}.json`, DEMO), `${JSON.stringify(record, null, 2)}\n`);

const euros = new Intl.NumberFormat('fr-FR', { style: 'currency', currency: 'EUR' });
const dayIn = (text: string) => `${text.slice(0, 2)}/${text.slice(2, 4)}/${text.slice(4)}`;
const words = (text: string) => text.toLowerCase().replace(/^./, (first) => first.toUpperCase());

const { listeContrats, listeRentes } = read('customer/vision-client');
const { adressePostale: address } = read('customer/address');
const { prenom, nom } = read('user-info/user-info');
const customer = `${prenom} ${nom}`;
const recipient = [customer, `${address.numeroRue} ${address.nomRue}`, `${address.codePostal} ${address.localite}`];

const contractOf = (number: string) => listeContrats.find(({ numero }: { numero: string }) => numero === number);

function letterText({ typeDocument, numeroContrat, dateGeneration }: Letter): string[] {
  const { cotisation, dateEffet } = contractOf(numeroContrat);
  if (typeDocument === 'ATTESTATION')
    return [
      `Orvantis certifie que ${customer} est titulaire du contrat désigné ci-dessus,`,
      `en vigueur depuis le ${dayIn(dateEffet)}.`,
      '',
      `Ce document est établi le ${dayIn(dateGeneration)} pour servir et valoir ce que de droit.`,
    ];
  if (typeDocument === 'COTISATION')
    return [
      'Votre contrat est reconduit pour une année.',
      '',
      `Cotisation annuelle, taxes comprises : ${euros.format(cotisation)}`,
      `Soit par mois : ${euros.format(cotisation / 12)}`,
      '',
      'Le montant est prélevé sur votre compte le 5 de chaque mois.',
    ];
  return [
    'Nous vous adressons ce document au sujet du contrat désigné ci-dessus.',
    'Nous vous invitons à le conserver avec vos documents contractuels.',
    '',
    'Votre interlocuteur habituel reste à votre disposition pour toute question.',
  ];
}

const { documentsAttestations, documentsCotisations, documentsAutres } = read('documents/client-documents');
const certificates = documentsAttestations.flatMap(({ listDocumentEditique }: { listDocumentEditique: Letter[] }) => listDocumentEditique);
for (const letter of [...certificates, ...documentsCotisations, ...documentsAutres] as Letter[]) {
  const { libelle1Contrat, libelle2Contrat } = contractOf(letter.numeroContrat);
  const page = pageOf({
    title: letter.libelleDocument,
    date: dayIn(letter.dateGeneration),
    recipient,
    lines: [`${libelle1Contrat} - ${libelle2Contrat}`, `Contrat n° ${letter.numeroContrat}`, '', ...letterText(letter)],
  });
  write('documents/binary-editic-document', letter.numeroCourrier, page);
}

for (const { numeroRente, numeroCourrier, libelleDocument, dateGeneration } of read('documents/annuity-document-list')) {
  const { montantRevalorisation } = read(`contract-details/annuity-details/${numeroRente}`);
  const { dateEffet } = listeRentes.find(({ idRente }: { idRente: string }) => idRente === numeroRente);
  const lines = [
    `Rente n° ${numeroRente}`,
    '',
    `Orvantis certifie verser à ${customer} une rente depuis le ${dayIn(dateEffet)}.`,
    `Montant annuel brut : ${euros.format(montantRevalorisation)}`,
  ];
  write(
    'documents/binary-annuity-document',
    numeroCourrier,
    pageOf({ title: libelleDocument, date: dayIn(dateGeneration), recipient, lines }),
  );
}

for (const file of readdirSync(new URL('health/insured-reimbursements/', DEMO))) {
  const contract = file.replace('.json', '');
  for (const { identifiant, montant, dateCreation } of read(`health/insured-reimbursements/${contract}`).reglements) {
    const lines = read(`health/reimbursement-details/${identifiant}`).frais.flatMap(
      (care: { libelleActe: string; dateSoins: string; personne: { prenom: string }; [amount: `montant${string}`]: number }) => [
        `${words(care.libelleActe)}, ${words(care.personne.prenom)}, le ${dayIn(care.dateSoins)}`,
        `    Frais réels : ${euros.format(care.montantFraisReels)}   Sécurité sociale : ${euros.format(care.montantSecuSociale)}`,
        `    Remboursement Orvantis : ${euros.format(care.montantPrestationsReglees)}`,
        '',
      ],
    );
    const page = pageOf({
      title: 'Décompte de remboursement',
      date: dayIn(dateCreation),
      recipient,
      lines: [`Contrat n° ${contract}`, `Règlement n° ${identifiant}`, '', ...lines, `Total réglé : ${euros.format(montant)}`],
    });
    write('health/download-binary-reimbursement-details-file', identifiant, page);
  }
}

interface Card {
  numCarte: string;
  dateEdition: number;
  dateDebut: number;
  dateFin: number;
  entete: { ligneCartouche42: string; numeroAMC: string };
  details: { beneficiaire: { prenom: string; nom: string; numINSEE: string } }[];
}

const dayOf = (moment: number) => new Date(moment).toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' });
const datas = read('health/third-party-cards').resultat.eCarteTPs.map((card: Card) => {
  const lines = [
    `Carte n° ${card.numCarte}`,
    card.entete.ligneCartouche42,
    `N° AMC ${card.entete.numeroAMC}`,
    `Valable du ${dayOf(card.dateDebut)} au ${dayOf(card.dateFin)}`,
    '',
    ...card.details.map(({ beneficiaire: { prenom, nom, numINSEE } }) => `${words(prenom)} ${nom}   ${numINSEE}`),
  ];
  return { data: pageOf({ title: 'Carte de tiers payant', date: dayOf(card.dateEdition), recipient, lines }).toString('base64') };
});
writeFileSync(new URL('health/third-party-cards.pdf.json', DEMO), `${JSON.stringify({ resultat: { datas } }, null, 2)}\n`);
