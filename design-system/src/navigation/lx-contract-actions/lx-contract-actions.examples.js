/**
 * Shows the same three actions in red, then in black with padding. `icon` builds the whole path
 * because the element uses it unchanged as the picture's source.
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
const contractActions = [
  { icon: icon('f36-policy-documents'), title: 'Télécharger une attestation' },
  { icon: icon('call-circle'), title: 'Être rappelé' },
  { icon: icon('f09-edit'), title: 'Modifier' },
];

export default [{ title: 'Rouge, noir', props: [{ contractActions }, { contractActions, isBlackVersion: true, padding: true }] }];
