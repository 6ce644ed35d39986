export const pages: { address: string; page: string; title: string; elements: string[] }[];
