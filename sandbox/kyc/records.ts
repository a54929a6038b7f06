import type { KycProviderStatus } from '@/features/kyc/types';
import { perWorld } from '../world';

/** How the services that verify identities are doing. */
export const verificationIn = perWorld((): KycProviderStatus => ({ kyc_uptime: true, kyc_display_service_restored_banner: false }));
