export interface ShareRequest {
  url: string;
  message: string;
  title: string;
}

/** Opens the system's share sheet; answers false when it was dismissed (Android doesn't tell, and answers true). */
export type Share = (request: ShareRequest) => Promise<boolean>;
