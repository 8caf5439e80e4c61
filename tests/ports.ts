/** Two test runs on one machine need a port of their own; the gallery is served 500 further on. */
export const applicationPort = Number(process.env.TEST_PORT ?? 4180)
export const galleryPort = applicationPort + 500
