/**
 * Holds the content of the help pages as plain data: a tree of categories, the part of it open to
 * visitors, and questions whose answers are HTML. Everything is linked by category number: a
 * category lists its children, and a question names the one category it belongs to. The FAQ routes
 * give each question an `id` from its position, starting at 1, and pick the highlighted questions
 * by fixed positions. Inserting, removing or moving a question therefore changes the identifiers
 * after it and may change which ones are highlighted, while adding one at the end leaves the
 * others as they are.
 */
interface Category {
  /**
   * Must be unique, because `children`, `CONNECTION_CATEGORIES` and the first element of each
   * question refer to it. The link is by value only and the compiler doesn't check it: a question
   * with a mistyped number would still be returned to logged-in customers, but under a category
   * that doesn't exist. Changing 201 or 202 also needs a change in `CONNECTION_CATEGORIES`.
   * Otherwise visitors would lose those questions, since the routes show them a question only if
   * its category is in that list.
   */
  id: number;
  /**
   * The French text of the category, which the categories route returns as it is. No link depends
   * on it, so it can be reworded freely, whereas a new `id` has to be carried over to each place
   * that uses it. The search doesn't look at it either: it compares the words of a query only with
   * the title and answer of a question, so a term that appears just in a category name finds
   * nothing.
   */
  name: string;
  /**
   * Numbers of the categories directly below this one, empty at the end of a branch. The tree
   * starts at 0: for example, 0 lists 36, which lists 241 and 242, where the questions about
   * payments and personal changes are. Questions belong to categories without children. These are
   * mostly on the second level, but 83 and 78 are directly below the root and have their own
   * questions. A new category needs both its own entry and its number in the list of its parent,
   * or nothing in the tree leads to it.
   */
  children: number[];
}

/** The app chooses the icons of the top categories by `id`. */
export const CATEGORIES: Category[] = [
  { id: 0, name: 'Racine', children: [121, 1, 8, 11, 83, 78, 36] },
  { id: 121, name: 'Mon espace client', children: [201, 202] },
  { id: 201, name: 'Connexion et mot de passe', children: [] },
  { id: 202, name: 'Application mobile', children: [] },
  { id: 1, name: 'Auto et moto', children: [211, 212] },
  { id: 211, name: 'Mon véhicule', children: [] },
  { id: 212, name: 'Accident et panne', children: [] },
  { id: 8, name: 'Habitation', children: [221, 222] },
  { id: 221, name: 'Mon logement', children: [] },
  { id: 222, name: 'Dégâts et assistance', children: [] },
  { id: 11, name: 'Santé', children: [231, 232] },
  { id: 231, name: 'Mes remboursements', children: [] },
  { id: 232, name: 'Ma carte de tiers payant', children: [] },
  { id: 83, name: 'Mes documents', children: [] },
  { id: 78, name: 'Mes sinistres', children: [] },
  { id: 36, name: 'Mes paiements et mes coordonnées', children: [241, 242] },
  { id: 241, name: 'Cotisations et prélèvements', children: [] },
  { id: 242, name: 'Changement de situation', children: [] },
];

/** The only categories for visitors who aren't logged in. */
export const CONNECTION_CATEGORIES = [201, 202];

/** Category, question, answer. */
export const QUESTIONS: [number, string, string][] = [
  [
    201,
    'Comment retrouver mon identifiant ?',
    '<p>Sur la page de connexion, choisissez <strong>Identifiant oublié ?</strong> Indiquez votre nom de famille et un numéro de contrat. Nous vous envoyons votre identifiant par SMS, par e-mail ou par courrier.</p>',
  ],
  [
    201,
    'J’ai oublié mon mot de passe. Que faire ?',
    '<p>Sur la page de connexion, choisissez <strong>Mot de passe oublié ?</strong> et indiquez votre identifiant. Vous recevez un mot de passe temporaire par SMS, par e-mail ou par courrier. Vous le remplacez par le vôtre lors de votre prochaine connexion.</p>',
  ],
  [
    201,
    'Pourquoi mon accès est-il bloqué ?',
    '<p>Après plusieurs mots de passe erronés, votre accès est bloqué pendant 15 minutes. Passé ce délai, essayez de nouveau ou demandez un nouveau mot de passe.</p>',
  ],
  [
    201,
    'Je ne reçois pas le code de sécurité par SMS. Pourquoi ?',
    '<ul><li>Vérifiez que votre téléphone capte le réseau.</li><li>Attendez une minute, puis choisissez <strong>Renvoyer le code</strong>.</li><li>Si vous avez changé de numéro, contactez votre interlocuteur habituel pour le mettre à jour.</li></ul>',
  ],
  [
    201,
    'Comment créer mon espace client ?',
    '<p>Munissez-vous d’un numéro de contrat, puis choisissez <strong>Créer mon compte</strong> sur la page de connexion. L’activation prend quelques minutes.</p>',
  ],
  [
    202,
    'Comment me connecter avec mon empreinte ou mon visage ?',
    '<p>Dans l’application, ouvrez <strong>Mon profil</strong>, puis activez <strong>Connexion biométrique</strong>. Votre empreinte et votre visage restent sur votre téléphone : nous n’y avons pas accès.</p>',
  ],
  [
    202,
    'L’application ne s’ouvre plus. Que faire ?',
    '<ol><li>Fermez complètement l’application, puis ouvrez-la de nouveau.</li><li>Installez la dernière version depuis votre magasin d’applications.</li><li>Redémarrez votre téléphone.</li></ol><p>Vous pouvez aussi vous connecter depuis un navigateur.</p>',
  ],
  [
    211,
    'Je change de voiture. Comment assurer la nouvelle ?',
    '<p>Prévenez-nous avant de prendre la route. Préparez le certificat d’immatriculation de votre nouveau véhicule, puis contactez votre interlocuteur : il adapte votre contrat et vous indique la nouvelle cotisation.</p>',
  ],
  [
    211,
    'Puis-je prêter ma voiture ?',
    '<p>Cela dépend de votre contrat. Vos dispositions particulières indiquent qui peut conduire et si une franchise supplémentaire s’applique.</p>',
  ],
  [
    211,
    'Comment obtenir mon relevé d’information ?',
    '<p>Ouvrez votre contrat auto dans <strong>Mes contrats</strong>, puis choisissez <strong>Demander un relevé d’information</strong>. Vous le recevez sous dix jours.</p>',
  ],
  [
    211,
    'Dois-je encore coller une vignette sur mon pare-brise ?',
    '<p>Non. Depuis le 1<sup>er</sup> avril 2024, les voitures n’ont plus de carte verte ni de vignette d’assurance. Gardez votre mémo véhicule assuré à portée de main : il est utile pour remplir un constat.</p>',
  ],
  [
    212,
    'Que faire après un accident ?',
    '<ol><li>Mettez-vous en sécurité et, en cas de blessé, appelez le 112.</li><li>Remplissez un constat amiable avec l’autre conducteur.</li><li>Déclarez l’accident dans les cinq jours ouvrés, depuis <strong>Mes sinistres</strong>.</li></ol>',
  ],
  [
    212,
    'Ma voiture est en panne. Qui appeler ?',
    '<p>Appelez l’assistance avant toute dépense : son numéro figure dans <strong>Assistance</strong>, sur la page d’accueil, et sur votre mémo véhicule assuré. Elle vous précise ce que prévoit votre contrat.</p>',
  ],
  [
    212,
    'Mon pare-brise est fissuré. Comment le faire réparer ?',
    '<p>Choisissez un garage agréé depuis la page de votre contrat auto, puis déclarez le bris de glace dans <strong>Mes sinistres</strong>. La franchise éventuelle est indiquée dans l’onglet <strong>Garanties</strong>.</p>',
  ],
  [
    221,
    'Je déménage. Que dois-je faire ?',
    '<p>Prévenez-nous avant votre départ. Indiquez votre nouvelle adresse dans <strong>Mon profil</strong>, puis contactez votre interlocuteur pour adapter votre contrat à votre nouveau logement.</p>',
  ],
  [
    221,
    'Comment obtenir une attestation d’assurance habitation ?',
    '<p>Ouvrez votre contrat habitation dans <strong>Mes contrats</strong>, puis l’onglet <strong>Documents</strong>. L’attestation est disponible aussitôt, au format PDF.</p>',
  ],
  [
    221,
    'Mon enfant est-il assuré à l’école ?',
    '<p>Votre contrat habitation peut comprendre une assurance scolaire. Si c’est le cas, l’attestation se trouve dans l’onglet <strong>Documents</strong> de ce contrat.</p>',
  ],
  [
    222,
    'J’ai un dégât des eaux. Quelles sont les premières choses à faire ?',
    '<ol><li>Coupez l’arrivée d’eau et, si nécessaire, l’électricité.</li><li>Prévenez vos voisins et le syndic.</li><li>Prenez des photos et gardez les objets abîmés.</li><li>Déclarez le sinistre dans les cinq jours ouvrés.</li></ol>',
  ],
  [
    222,
    'J’ai été cambriolé. Que faire ?',
    '<p>Portez plainte dans les 24 heures, puis déclarez le vol dans les deux jours ouvrés. Préparez la liste des objets volés avec leurs factures ou des photos.</p>',
  ],
  [
    231,
    'Sous quel délai suis-je remboursé de mes soins ?',
    '<p>Lorsque l’Assurance maladie nous transmet vos décomptes, le virement part en général sous deux à trois jours ouvrés. Sans télétransmission, comptez quelques jours de plus après réception de vos justificatifs.</p>',
  ],
  [
    231,
    'Comment demander un remboursement ?',
    '<p>Ouvrez votre contrat santé, puis choisissez <strong>Demander un remboursement</strong>. Joignez vos factures et vos décomptes : une photo lisible suffit.</p>',
  ],
  [
    231,
    'Combien me restera-t-il à payer pour mes lunettes ou mes soins dentaires ?',
    '<p>Envoyez-nous le devis depuis votre contrat santé, avec <strong>Envoyer un devis</strong>. Nous vous répondons avant que vous vous engagiez.</p>',
  ],
  [
    232,
    'Où trouver ma carte de tiers payant ?',
    '<p>Elle s’affiche depuis la page d’accueil ou votre contrat santé. Vous pouvez la présenter sur votre téléphone, l’enregistrer ou l’envoyer à un professionnel de santé.</p>',
  ],
  [
    232,
    'Un bénéficiaire manque sur ma carte. Que faire ?',
    '<p>Vérifiez la liste des bénéficiaires sur la page de votre contrat. Pour ajouter un enfant ou un conjoint, faites une demande en ligne et joignez l’attestation de droits de l’Assurance maladie.</p>',
  ],
  [
    83,
    'Comment recevoir mes documents en ligne plutôt que par courrier ?',
    '<p>Dans <strong>Mon profil</strong>, ouvrez <strong>Mes documents 100% en ligne</strong> et activez les contrats de votre choix. Nous vous prévenons par e-mail à chaque nouveau document.</p>',
  ],
  [
    83,
    'Combien de temps mes documents restent-ils disponibles ?',
    '<p>Vos documents restent dans votre espace client pendant toute la durée de votre contrat, puis au moins cinq ans après sa fin. Nous vous conseillons d’en garder une copie.</p>',
  ],
  [
    78,
    'Comment suivre mon sinistre ?',
    '<p>Dans <strong>Mes sinistres</strong>, chaque dossier montre son état, les dernières étapes et les documents attendus.</p>',
  ],
  [
    78,
    'Puis-je ajouter des photos ou des factures à mon dossier ?',
    '<p>Oui. Ouvrez votre dossier dans <strong>Mes sinistres</strong>, puis envoyez-les à l’adresse e-mail qui y figure.</p>',
  ],
  [
    241,
    'Comment changer de compte bancaire ?',
    '<p>Dans <strong>Mon profil</strong>, ouvrez <strong>Mes coordonnées bancaires</strong> et saisissez votre nouvel IBAN. Un code envoyé par SMS protège ce changement.</p>',
  ],
  [
    241,
    'Pourquoi ma cotisation a-t-elle changé ?',
    '<p>Votre avis d’échéance détaille le nouveau montant. Il peut varier avec le coût des réparations et des soins, les taxes, ou un changement dans votre contrat. Votre interlocuteur peut l’examiner avec vous.</p>',
  ],
  [
    242,
    'Je me marie, je me sépare ou j’attends un enfant. Dois-je vous prévenir ?',
    '<p>Oui : vos besoins et les personnes couvertes peuvent changer. Mettez à jour votre situation dans <strong>Mon profil</strong>, puis faites le point avec votre interlocuteur.</p>',
  ],
  [
    242,
    'Comment résilier un contrat ?',
    '<p>Ouvrez le contrat dans <strong>Mes contrats</strong>, puis choisissez <strong>Résiliation</strong>. Le délai dépend du type de contrat et de sa date de souscription ; il vous est indiqué par écrit.</p>',
  ],
  [
    242,
    'Comment faire une réclamation ?',
    '<ol><li>Parlez-en d’abord à votre agence ou à votre interlocuteur habituel.</li><li>Si sa réponse ne vous convient pas, écrivez à notre service réclamations. Son adresse figure dans vos conditions générales.</li><li>Sans réponse satisfaisante dans les deux mois, vous pouvez saisir gratuitement le médiateur de l’assurance.</li></ol>',
  ],
  [
    242,
    'Un salarié rejoint ou quitte mon entreprise. Que dois-je faire ?',
    '<p>Depuis un navigateur, ouvrez votre contrat santé entreprise dans <strong>Mes contrats</strong>, puis choisissez <strong>Gérer mes salariés</strong>. Vous pouvez y inscrire un nouveau salarié ou signaler un départ. Pour vos autres contrats collectifs, contactez votre interlocuteur.</p>',
  ],
];
