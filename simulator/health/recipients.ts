/*
 * Adapts the recorded list of insured people to the customer and contract in `subject`. The
 * customer's marital status and number of children decide who stays in the list, then the
 * contract's state decides how those people are shown. The recording itself isn't changed, as
 * altered people are copies.
 */
import { recordingAbout, type Subject } from '../recorded/recorded.ts';

interface Recipient {
  identifiantTQR: string;
  prenom: string;
  nom: string;
  dateNaissance: string;
  numeroSecuriteSociale: string;
  lienFamilial: 'ADHERENT' | 'CONJOINT' | 'ENFANT';
  status: string;
  dateFinDroits: string | null;
}

const COUPLES = ['02', '03', '04'];

/**
 * Returns the family members in the contract, with as many children as the customer has. If there are any, one more child is shown as no
 * longer covered.
 */
export function recipientsOf(subject: Subject): { ayantDroits: Recipient[] } {
  const recorded = recordingAbout('health/recipients', subject) as { ayantDroits: Recipient[] };
  const { situationMaritale, nbEnfants = 0 } = subject[0].clientReferent.infosGeneralesClient.situationPerso ?? {};
  const { actif = true, dateResiliation } = subject[1];
  const children = recorded.ayantDroits.filter(({ lienFamilial }) => lienFamilial === 'ENFANT');
  return {
    ...recorded,
    ayantDroits: recorded.ayantDroits.flatMap((recipient) => {
      // A child is covered by position: with `nbEnfants` 2, the recorded children 0 and 1 are
      // covered, child 2 is shown as ended and later ones are dropped.
      const isCovered =
        recipient.lienFamilial === 'CONJOINT'
          ? COUPLES.includes(situationMaritale!)
          : recipient.lienFamilial === 'ADHERENT' || children.indexOf(recipient) < nbEnfants;
      if (isCovered) return actif ? recipient : { ...recipient, status: 'RESILIE_MOINS_DE_DEUX_ANS', dateFinDroits: `${dateResiliation}` };
      // For a spouse `indexOf` gives -1, which never equals a positive `nbEnfants`, so an
      // uncovered spouse disappears instead of being shown as ended.
      const wasCovered = nbEnfants > 0 && children.indexOf(recipient) === nbEnfants;
      return wasCovered ? { ...recipient, status: 'RESILIE_MOINS_DE_DEUX_ANS', dateFinDroits: '31082026' } : [];
    }),
  };
}
