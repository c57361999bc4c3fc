import type { Attestation } from './types';

const refuse = async () => {
  throw new Error('A browser cannot prove its device');
};

export const attestation: Attestation = { start: refuse, getToken: refuse };
