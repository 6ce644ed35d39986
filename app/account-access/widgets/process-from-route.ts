import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { ProcessType } from '../rules/processes';

/** The process whose step the page is. */
export const processFromRoute = <Type extends ProcessType>() => inject(ActivatedRoute).snapshot.data['process'] as Type;
