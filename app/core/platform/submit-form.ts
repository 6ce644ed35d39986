/** Posts fields to an address, and shows the answer in the tab that `target` names. */
export function submitForm(address: string, target: string, fields: Record<string, string>): void {
  const form = Object.assign(document.createElement('form'), { method: 'post', action: address, target, hidden: true });
  for (const [name, value] of Object.entries(fields)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}
