const FOLDER = 'Resources/Conventional/';

/** The path of a prefab that a table names by its bare name. */
export const PrefabPath = (name: string): string => (name.includes(FOLDER) ? name : FOLDER + name);
