import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { ProcessType } from '../rules/processes';

/** Returns the process to which the open step belongs, such as the one for a forgotten password. */
export const processFromRoute = <Type extends ProcessType>() => inject(ActivatedRoute).snapshot.data['process'] as Type;
