/** How the store page looks. No store begins with a banner. */
export const decoration = () => ({ is_banner_active: false, banner_image: '' });
