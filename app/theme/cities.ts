/** The ids of the server's tenants that lie in Saudi Arabia. */
export const saudiCities: readonly number[] = [2, 3, 6, 12, 14, 15];
