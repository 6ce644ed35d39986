/** Status of a member or a company in the wellness programme. Any other number means "not activated". */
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

/** Also true while the membership is being started or ended. */
export const isPulsariaAffiliateStatusActivated = (status: number | null | undefined): boolean => BADGES.has(status);
