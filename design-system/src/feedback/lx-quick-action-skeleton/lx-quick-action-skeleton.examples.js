export default [{ title: 'Actions rapides', props: [{}] }];
