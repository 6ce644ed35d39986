/** Opens a partner's site with fields that must not stand in an address. `target`: "_blank", "_system" for the phone's browser, or a tab's name. */
export function postForm(address: string, target: string, fields: Record<string, string>): void {
  // On a developer's machine, the partners answer without encryption.
  if (!/^https:\/\/|^http:\/\/localhost[:/]/i.test(address)) throw new Error('A form is posted to an encrypted site alone');
  const form = Object.assign(document.createElement('form'), { method: 'post', action: address, target, hidden: true });
  for (const [name, value] of Object.entries(fields)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}
