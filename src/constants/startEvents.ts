/** Those of the statistics' names that the app starts with: `AnalyticsConstants` has them all. */
export const startEvents = {
  ZAVLO_NETWORK_ERROR_INVALID_RESPONSE: 'zavlo_network_error_invalid_response',
  ZAVLO_NETWORK_ERROR_INVALID_ERROR: 'zavlo_network_error_invalid_error',
  ZAVLO_NETWORK_ERROR_UNKNOWN: 'zavlo_network_error_unknown',
  ZAVLO_NETWORK_ERROR_SERVER_50X: 'zavlo_network_error_server_50x',
  ZAVLO_NETWORK_ERROR_401: 'zavlo_network_error_401',
  ZAVLO_NETWORK_ERROR_408: 'zavlo_network_error_408',
  ZAVLO_NETWORK_ERROR_CLIENT_40X: 'zavlo_network_error_client_40x',
  ZAVLO_NETWORK_ERROR_TYPEERROR: 'zavlo_network_error_typeerror',
  ZAVLO_ANALYTICS_ERROR: 'zavlo_analytics_error',
};
