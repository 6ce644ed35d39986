/** Where a member or a company stands in the wellness programme; any other number is "not activated". */
export const PulsariaStatus = { Active: 1, CancellationInProgress: 2, ActivationInProgress: 3 } as const;

/** A badge on the card of a service. */
export interface ServiceCardStatus {
  label: string;
  color: 'green' | 'orange' | 'grey' | 'white';
}

const BADGES = new Map<unknown, ServiceCardStatus>([
  [PulsariaStatus.Active, { label: 'services.card.activate', color: 'green' }],
  [PulsariaStatus.ActivationInProgress, { label: 'services.card.activationInProgress', color: 'orange' }],
  [PulsariaStatus.CancellationInProgress, { label: 'services.card.cancellationInProgress', color: 'orange' }],
]);

export const getPulsariaStatus = (status: number | null | undefined): ServiceCardStatus =>
  BADGES.get(status) ?? { label: 'services.card.inactive', color: 'grey' };

/** Members are those whose membership is being started or ended, too. */
export const isPulsariaAffiliateStatusActivated = (status: number | null | undefined): boolean => BADGES.has(status);
