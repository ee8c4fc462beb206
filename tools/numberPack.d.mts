export function numberPack(folder: string, content: string, served: string): string;
