const requiredMetaScopes = ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'];

/** Whether the connection to the shop's business page may do all that the app needs. */
export const hasAllRequiredMetaScopes = (scopes: unknown): boolean =>
  Array.isArray(scopes) && requiredMetaScopes.every((scope) => scopes.includes(scope));
