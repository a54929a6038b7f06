import type { ComponentType } from 'react';

/** A phone needs no frame around the app. */
export const PhoneFrame = undefined as ComponentType | undefined;
