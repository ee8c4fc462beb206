/** Where the light of all scenes comes from: it falls on the fronts of buildings, which look to +z. */
export const SUN = [-0.5, 0.72, 0.55] as const;
