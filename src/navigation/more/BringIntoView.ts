import { createContext } from 'react';
import type { View } from 'react-native';

/** Scrolls the More menu to one of its rows, wherever it has come to lie. */
export const BringIntoView = createContext<(row: View | null) => void>(() => {});
