import type { FormControl } from '@angular/forms';
import { HEALTH_REQUEST_COMMENT_MAX_LENGTH } from 'app/core/area-constants';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

/** Returns the field for the customer's comment on a request. */
export const commentField = (control: FormControl<string>, tracking: string): FormField => ({
  kind: 'longText',
  control,
  label: 'health.reimbursementPage.step2.comment.title',
  placeholder: 'health.reimbursementPage.step2.comment.placeholder',
  maxLength: HEALTH_REQUEST_COMMENT_MAX_LENGTH,
  tracking,
});
