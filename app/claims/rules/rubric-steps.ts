/**
 * Tells, for a section's identifier, which step of its event it belongs to, so that progress can
 * be shown as a position out of a total. The table is flattened once, when the module loads, into
 * a map with one entry per section. Positions come from the order of the rows: 'RC_MRH_ALG_04'
 * gives step 3 of 4 with the key 'claims.declaration.step.third', while 'DDE_MRH_ALG_03' has the
 * same key as step 2 of 4. Moving or adding a row therefore renumbers its event. An identifier
 * must occur once in the whole table, as a later entry would replace an earlier one.
 */
interface RubricStep {
  /** Counted from 1. */
  stepOrder: number;
  /** Translation key. */
  stepName: string;
  /** Number of steps of the event. */
  stepCount: number;
}

/** The steps of each event, and the sections that belong to them. */
const EVENTS: [step: string, ...rubrics: string[]][][] = [
  [
    ['circumstances', 'A0A11', 'A0A12'],
    ['damage', 'A0A13'],
  ],
  [
    ['circumstances', 'DDE_MRH_ALG_01', 'DDE_MRH_ALG_02'],
    ['third', 'DDE_MRH_ALG_03'],
    ['damage', 'DDE_MRH_ALG_04'],
    ['justifs', 'DDE_MRH_ALG_05'],
  ],
  [
    ['circumstances', 'VOL_MRH_ALG_01', 'VOL_MRH_ALG_02'],
    ['damage', 'VOL_MRH_ALG_03', 'VOL_MRH_ALG_04'],
    ['justifs', 'VOL_MRH_ALG_05'],
  ],
  [
    ['circumstances', 'DoElec_MRH_ALG_01', 'DoElec_MRH_ALG_02'],
    ['damage', 'DoElec_MRH_ALG_03'],
    ['justifs', 'DoElec_MRH_ALG_04'],
  ],
  [
    ['circumstances', 'EvtNat_MRH_ALG_01', 'EvtNat_MRH_ALG_02'],
    ['damage', 'EvtNat_MRH_ALG_03', 'EvtNat_MRH_ALG_04'],
  ],
  [
    ['circumstances', 'INC_MRH_ALG_01', 'INC_MRH_ALG_02'],
    ['damage', 'INC_MRH_ALG_03'],
    ['justifs', 'INC_MRH_ALG_04'],
  ],
  [
    ['circumstances', 'RC_MRH_ALG_01', 'RC_MRH_ALG_02'],
    ['damage', 'RC_MRH_ALG_03'],
    ['third', 'RC_MRH_ALG_04'],
    ['justifs', 'RC_MRH_ALG_05', 'RC_MRH_ALG_06'],
  ],
  [
    ['circumstances', 'ACC_ALG_01', 'ACC_ALG_02', 'ACC_ALG_03', 'ACC_ALG_04', 'ACC_ALG_05'],
    ['damage', 'ACC_ALG_06'],
    ['reparations', 'ACC_ALG_07'],
    ['justifs', 'ACC_ALG_08'],
  ],
  [
    ['circumstances', 'VOL_AUTO_ALG_1', 'VOL_AUTO_ALG_2', 'VOL_AUTO_ALG_3'],
    ['damage', 'VOL_AUTO_ALG_4', 'VOL_AUTO_ALG_5'],
    ['justifs', 'VOL_AUTO_ALG_6'],
  ],
  [
    ['circumstances', 'INC_AUTO_ALG_01', 'INC_AUTO_ALG_02'],
    ['damage', 'INC_AUTO_ALG_03'],
    ['reparations', 'INC_AUTO_ALG_04'],
    ['justifs', 'INC_AUTO_ALG_06'],
  ],
];

/** The step of each section, by the section's identifier. Some sections have no step. */
export const CLAIMS_RUBRIC_STEPS: ReadonlyMap<string, RubricStep> = new Map(
  EVENTS.flatMap((steps) =>
    steps.flatMap(([name, ...rubrics], at) =>
      rubrics.map((id): [string, RubricStep] => [
        id,
        { stepOrder: at + 1, stepName: `claims.declaration.step.${name}`, stepCount: steps.length },
      ]),
    ),
  ),
);
