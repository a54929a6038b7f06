export interface CustomizationState {
  config: object | null;
  themeColors: object | null;
}

declare module '@/state/rootState' {
  interface RootState { customization: CustomizationState }
}
